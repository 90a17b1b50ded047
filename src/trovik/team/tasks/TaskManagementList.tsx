/*
 * Shows the tasks of one month as counts: a tab for each status, and below them a card for each
 * category. `useTaskCategories` holds the month, the dashboard and the tab, and opens a category
 * when its card is pressed. The calendar button in the header opens the month sheet, whose choice
 * goes to `showMonth`. The only state kept here is whether that sheet is open.
 */
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {track} from '@/shared/track';
import {Column} from '@/shared/ui/layout';
import {Screen} from '@/shared/ui/Screen';
import {Heading, Txt} from '@/shared/ui/Txt';
import {Picture} from '@/trovik/assets/pictures';
import {COLORS} from '@/trovik/core/look/colors';
import type {ScreenProps} from '@/trovik/core/navigation/routeTypes';
import type {TaskTab} from '@/trovik/core/state/areas/team';
import {CustomScreenHeader} from '@/trovik/core/widgets/CustomScreenHeader';
import {CommonConst} from '@/trovik/texts/CommonConst';
import {EventConst} from '@/trovik/texts/EventConst';
import {RoundTab} from '../RoundTab';
import {CategoryCard} from './CategoryCard';
import {MonthSheet} from './MonthSheet';
import {NoTasks} from './NoTasks';
import {getTaskCount, taskTabs} from './taskTabs';
import {useTaskCategories} from './useTaskCategories';

/**
 * The tabs appear in the order in which `taskTabs` declares them. The cast is needed because
 * `Object.keys` returns plain strings.
 */
const tabs = Object.keys(taskTabs) as TaskTab[];

/**
 * Defined outside the screen so that it stays the same component between renders; one created
 * inside would be new each time and be mounted afresh.
 */
const CalendarIcon = () => <Picture name="calendar" />;

/** A month's tasks, counted by status and category. */
export function TaskManagementList({navigation}: ScreenProps<'TaskManagementList'>) {
  // `title`, `dashboard` and `categories` come from the hook together, so after a failed load the
  // screen goes on showing the former month consistently.
  const {month, title, showMonth, dashboard, tab, selectTab, categories, onClickTask} = useTaskCategories();
  const [isChoosing, setChoosing] = useState(false);
  return (
    <Column fill gap={0} style={styles.page}>
      <CustomScreenHeader
        title={CommonConst.MYTASKS}
        onBackPress={() => navigation.goBack()}
        RightICon={CalendarIcon}
        rightLabel="Choose month"
        RightIconPress={() => {
          // Counts the opening of the sheet, whether or not a month is then chosen.
          track(EventConst.TVK_C_TM_CALENDAR_BUTTON);
          setChoosing(true);
        }}
      />
      <Screen ground="white" contentStyle={styles.content}>
        <Column gap={0}>
          <Heading size={18}>{title}</Heading>
          {!!dashboard.lastUpdatedDate && (
            <Txt size={12} tone="muted">
              Last updated {dashboard.lastUpdatedDate}
            </Txt>
          )}
        </Column>
        <View role="tablist" style={styles.tabs}>
          {tabs.map(key => (
            <RoundTab
              key={key}
              title={`${taskTabs[key].name} (${getTaskCount(dashboard, key)})`}
              isSelected={key === tab}
              onPress={() => selectTab(key)}
            />
          ))}
        </View>
        {categories.map(category => (
          <CategoryCard
            key={category.taskCategoryKey}
            category={category}
            tab={tab}
            onPress={() => onClickTask(category)}
          />
        ))}
        {categories.length === 0 && <NoTasks />}
      </Screen>
      {isChoosing && (
        <MonthSheet
          chosen={month}
          onDateChange={chosen => {
            // The sheet closes at once and doesn't wait for the load. `void` marks the promise as
            // deliberately not awaited.
            setChoosing(false);
            void showMonth(chosen);
          }}
          onClose={() => setChoosing(false)}
        />
      )}
    </Column>
  );
}

/**
 * The tabs wrap onto another line when their names and counts don't fit the width.
 */
const styles = StyleSheet.create({
  page: {backgroundColor: COLORS.white},
  content: {gap: 12, paddingTop: 0},
  tabs: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8},
});
