/*
 * Draws one task category as a row that can be pressed, with its icon, its name and the number of
 * tasks under the selected tab.
 */
import {StyleSheet, View} from 'react-native';
import {Card} from '@/shared/ui/Card';
import {Column, Row} from '@/shared/ui/layout';
import {Span, Txt} from '@/shared/ui/Txt';
import {RADIUS} from '@/shared/ui/tokens';
import {Picture} from '@/trovik/assets/pictures';
import {COLORS} from '@/trovik/core/look/colors';
import type {TaskCategorySummary, TaskTab} from '@/trovik/core/state/areas/team';
import {RemotePicture} from '@/trovik/core/widgets/RemotePicture';
import {getTaskCount, taskTabs} from './taskTabs';

/**
 * The card keeps no state: the parent passes the tab and decides what a press does.
 */
interface Props {
  category: TaskCategorySummary;
  tab: TaskTab;
  onPress: () => void;
}

/**
 * Sizes both the picture and its frame, which clips the picture to rounded corners, so the two
 * must stay equal.
 */
const ICON = 40;

/**
 * The picture, the words and the count are all looked up by the same `tab`, so they change
 * together when another tab is selected.
 */
export const CategoryCard = ({category, tab, onPress}: Props) => (
  <Card row onPress={onPress}>
    <View style={styles.icon}>
      <RemotePicture address={category.taskCategoryIcon} size={ICON} />
    </View>
    <Column fill gap={4}>
      <Txt size={16} weight="semiBold" numberOfLines={1}>
        {category.taskCategory}
      </Txt>
      <Row gap={4}>
        <Picture name={taskTabs[tab].picture} size={16} />
        <Txt tone="muted" fill>
          {taskTabs[tab].countName}{' '}
          <Span weight="bold" tone="text">
            {getTaskCount(category, tab)}
          </Span>
        </Txt>
      </Row>
    </Column>
    <Picture name="arrowRight" color={COLORS.color_075EE8} />
  </Card>
);

const styles = StyleSheet.create({
  icon: {
    width: ICON,
    height: ICON,
    borderRadius: RADIUS.control,
    overflow: 'hidden',
    backgroundColor: COLORS.color_ECEDFF,
  },
});
