import {StyleSheet, View} from 'react-native';
import {SvgUri} from 'react-native-svg';
import {Card} from '../../../shared/ui/Card';
import {Column, Row} from '../../../shared/ui/layout';
import {Span, Txt} from '../../../shared/ui/Txt';
import {RADIUS} from '../../../shared/ui/tokens';
import {Picture} from '../../assets/pictures';
import {COLORS} from '../../core/look/colors';
import type {TaskCategorySummary, TaskTab} from '../../core/state/areas/team';
import {getTaskCount, taskTabs} from './taskTabs';

interface Props {
  category: TaskCategorySummary;
  tab: TaskTab;
  onPress: () => void;
}

const ICON = 40;

/** The tinted square stays where the picture can't be loaded. */
const keepSquare = () => undefined;

export const CategoryCard = ({category, tab, onPress}: Props) => (
  <Card row onPress={onPress}>
    <View style={styles.icon}>
      <SvgUri uri={category.taskCategoryIcon || null} width={ICON} height={ICON} onError={keepSquare} />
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
