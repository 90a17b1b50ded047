/*
 * Lists the tasks of one category, with chips above them to filter and sort. `useTaskList` loads
 * the tasks and holds the choices and the open chip; this screen draws its state and hands presses
 * back to it. A press on a chip opens the option sheet, and the option picked there goes to the
 * hook, which supplies the tasks to draw.
 */
import {FlatList, StyleSheet} from 'react-native';
import {Column} from '@/shared/ui/layout';
import {OptionSheet} from '@/shared/ui/OptionSheet';
import {Screen} from '@/shared/ui/Screen';
import {useIsTextLarge} from '@/shared/ui/scaling';
import {Heading} from '@/shared/ui/Txt';
import {GUTTER} from '@/shared/ui/tokens';
import type {ScreenProps} from '@/trovik/core/navigation/routeTypes';
import {CustomScreenHeader} from '@/trovik/core/widgets/CustomScreenHeader';
import {NothingToShow} from '@/trovik/core/widgets/NothingToShow';
import {CommonConst} from '@/trovik/texts/CommonConst';
import {Grid} from '../Grid';
import {NoTasks} from './NoTasks';
import {RetailerTaskCard} from './RetailerTaskCard';
import {TaskFilterChip} from './TaskFilterChip';
import type {TaskItem} from './taskRequests';
import {taskTabs} from './taskTabs';
import {useTaskList} from './useTaskList';
import {VillageTaskCard} from './VillageTaskCard';
import {isSort} from './visibleTasks';

/** The tasks of one category, status and month. */
export function TaskManagementDetails({route: {params}, navigation}: ScreenProps<'TaskManagementDetails'>) {
  // The hook gets the route's parameters whole: month, category and status together say which
  // tasks to load.
  const list = useTaskList(params);
  // Missing `tasks` means there is no list, and only the header and `NothingToShow` are drawn. An
  // empty array still draws the chips, a count of 0 and `NoTasks`, so a filter that matches
  // nothing can be cleared.
  const {tasks, chips = [], opened} = list;
  const isTextLarge = useIsTextLarge();
  // Converted so that "1" and 1 choose the same layout.
  const layout = Number(params.taskCategoryType);

  // Types other than 1 and 2 draw no card, though their tasks still count in the heading. Only
  // layout 1 takes a press handler.
  const drawCard = (task: TaskItem) => {
    if (layout === 1) return <RetailerTaskCard task={task} onPress={list.onClickInTask} />;
    return layout === 2 ? <VillageTaskCard task={task} /> : null;
  };

  return (
    <Screen ground="white" fixed contentStyle={styles.page}>
      <CustomScreenHeader title={params.category} onBackPress={() => navigation.goBack()} />
      {tasks ? (
        <FlatList
          data={tasks}
          keyExtractor={(_, position) => String(position)}
          windowSize={5}
          contentContainerStyle={styles.list}
          renderItem={({item}) => drawCard(item)}
          ListHeaderComponent={
            <Column gap={12}>
              <Grid columns={isTextLarge ? 2 : 3}>
                {chips.map(chip => (
                  <TaskFilterChip
                    key={chip.key}
                    chip={chip}
                    option={list.choices.get(chip.key)?.option}
                    onOpen={() => list.open(chip)}
                    onClear={() => list.clear(chip)}
                  />
                ))}
              </Grid>
              <Heading>{`${taskTabs[params.tabType].name} Tasks (${tasks.length})`}</Heading>
            </Column>
          }
          ListEmptyComponent={<NoTasks />}
        />
      ) : (
        <NothingToShow />
      )}
      {opened && (
        <OptionSheet
          title={opened.label || CommonConst.SELECTOPTION}
          options={(opened.options ?? []).map(option => ({value: option, label: option.label}))}
          marks={isSort(opened) ? 'radio' : 'none'}
          selected={isSort(opened) ? opened.options?.filter(({value}) => value === list.lastSortValue) : []}
          onSelect={({value}) => list.onSelectOption(opened, value)}
          onClose={list.close}
        />
      )}
    </Screen>
  );
}

/**
 * The page drops its own padding because the list brings the gutter. `flexGrow` makes short or
 * empty content fill the height.
 */
const styles = StyleSheet.create({
  page: {padding: 0, gap: 0},
  list: {flexGrow: 1, gap: 12, padding: GUTTER, paddingTop: 4},
});
