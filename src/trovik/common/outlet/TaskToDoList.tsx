import {StyleSheet, Text, View} from 'react-native';
import {SvgUri} from 'react-native-svg';
import {scaled} from '../../../shared/ui/scaling';
import {COLORS} from '../../core/look/colors';
import {FONT_FAMILY} from '../../core/look/fonts';
import {SectionTitle} from '../../core/widgets/SectionTitle';
import {CommonConst} from '../../texts/CommonConst';
import type {RetailerTask} from './retailers';
import {StatusBadge, type StatusColors} from './StatusBadge';

function getStatusColorCodeTasktodo(status?: string | null): StatusColors {
  if (!status || status === '-') return {backgroundColor: COLORS.white, color: COLORS.black};
  if (status.toLowerCase().includes('completed'))
    return {backgroundColor: COLORS.color_D1EFDC, color: COLORS.color_12853D};
  return {backgroundColor: COLORS.color_FFEECE, color: COLORS.color_AD7305};
}

// Without its picture a task is still told in words.
const ignore = () => undefined;

/** What there is to do at a retailer's. */
export const TaskToDoList = ({tasksToDoList}: {tasksToDoList: RetailerTask[]}) => (
  <View>
    <SectionTitle>{CommonConst.TASKS_TO_DO}</SectionTitle>
    <View style={styles.tasks}>
      {tasksToDoList.map(({taskCategory, taskCategoryIcon, taskStatus, taskDescription}, position) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: tasks have nothing that tells them apart
        <View key={position} style={styles.task}>
          <View style={styles.icon}>
            <SvgUri uri={taskCategoryIcon || null} width={ICON} height={ICON} onError={ignore} />
          </View>
          <View style={styles.texts}>
            <View style={styles.topLine}>
              <Text style={styles.category}>{taskCategory}</Text>
              <StatusBadge status={taskStatus} colors={getStatusColorCodeTasktodo(taskStatus)} />
            </View>
            <Text style={styles.description}>{taskDescription}</Text>
          </View>
        </View>
      ))}
    </View>
  </View>
);

const ICON = scaled(32);

const styles = StyleSheet.create({
  tasks: {gap: scaled(8)},
  task: {
    flexDirection: 'row',
    gap: scaled(12),
    padding: scaled(12),
    borderWidth: 1,
    borderRadius: scaled(10),
    borderColor: COLORS.color_DADFE7,
    backgroundColor: COLORS.white,
  },
  icon: {width: ICON, height: ICON},
  texts: {flex: 1, gap: scaled(4)},
  topLine: {flexDirection: 'row', alignItems: 'flex-start', gap: scaled(8)},
  category: {flex: 1, fontFamily: FONT_FAMILY.HeroNewBold, fontSize: scaled(14), color: COLORS.color_292C31},
  description: {fontFamily: FONT_FAMILY.HeroNewRegular, fontSize: scaled(12), color: COLORS.color_696B6F},
});
