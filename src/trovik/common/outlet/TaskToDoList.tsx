import {StyleSheet, View} from 'react-native';
import {Card} from '@/shared/ui/Card';
import {Column, Row} from '@/shared/ui/layout';
import {scaled} from '@/shared/ui/scaling';
import {Txt} from '@/shared/ui/Txt';
import {COLORS} from '@/trovik/core/look/colors';
import {RemotePicture} from '@/trovik/core/widgets/RemotePicture';
import {SectionTitle} from '@/trovik/core/widgets/SectionTitle';
import {CommonConst} from '@/trovik/texts/CommonConst';
import type {RetailerTask} from './retailers';
import {StatusBadge, type StatusColors, statusColors} from './StatusBadge';

function getStatusColorCodeTasktodo(status?: string | null): StatusColors {
  if (!status || status === '-') return statusColors.none;
  if (status.toLowerCase().includes('completed')) return statusColors.good;
  return statusColors.pending;
}

/** The tasks that an agent has at a retailer. */
export const TaskToDoList = ({tasksToDoList}: {tasksToDoList: RetailerTask[]}) => (
  <View>
    <SectionTitle>{CommonConst.TASKS_TO_DO}</SectionTitle>
    <Column gap={scaled(8)}>
      {tasksToDoList.map(({taskCategory, taskCategoryIcon, taskStatus, taskDescription}, position) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: tasks have nothing that tells them apart
        <Card key={position} row gap={scaled(12)} style={styles.task}>
          <RemotePicture address={taskCategoryIcon} size={ICON} />
          <Column fill gap={scaled(4)}>
            <Row align="flex-start">
              <Txt size={14} weight="bold" fill>
                {taskCategory}
              </Txt>
              <StatusBadge status={taskStatus} colors={getStatusColorCodeTasktodo(taskStatus)} />
            </Row>
            <Txt size={12} tone="muted">
              {taskDescription}
            </Txt>
          </Column>
        </Card>
      ))}
    </Column>
  </View>
);

const ICON = scaled(32);

const styles = StyleSheet.create({
  task: {alignItems: 'flex-start', borderWidth: 1, borderColor: COLORS.color_DADFE7},
});
