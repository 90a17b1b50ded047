/*
 * Draws a task as a card of labelled lines, from its headers through its content to its footers.
 * The parts come from `taskCardParts`, and those without a value are left out. The lines sit
 * inside one pressable area, while the map footer lies outside it, so that a press on the map link
 * doesn't also open the retailer.
 */
import {StyleSheet} from 'react-native';
import {Card} from '@/shared/ui/Card';
import {Divider, Row} from '@/shared/ui/layout';
import {Touch} from '@/shared/ui/Touch';
import {Picture} from '@/trovik/assets/pictures';
import {COLORS} from '@/trovik/core/look/colors';
import {Description, fitBeside, Labelled, PlaceFooter, StatusChips, SubHeadings} from './taskCardParts';
import type {TaskItem} from './taskRequests';
import {isGiven} from './visibleTasks';

/** Layout 1 of a task: a line for each value. The card opens the retailer. */
export function RetailerTaskCard({task, onPress}: {task: TaskItem; onPress: (task: TaskItem) => void}) {
  // The empty object lets a task without headers through: the three names are then undefined and
  // draw nothing.
  const {taskHeading, HeadersDes, taskSubHeading} = task.taskHeaders ?? {};
  // This layout takes its chips from the footers, the other one from the headers. Two chips stand
  // beside the description; three get a row below it. Null counts as no chips.
  const {taskDescription, buttonStatus} = task.taskFooters ?? {};
  const hasDescription = taskDescription && isGiven(taskDescription.value);
  return (
    <Card>
      <Touch onPress={() => onPress(task)} style={styles.content}>
        {taskHeading && isGiven(taskHeading.value) && (
          <Row>
            <Labelled
              field={taskHeading}
              separator=": "
              defaultColor={COLORS.color_292C31}
              size={16}
              numberOfLines={1}
              fill
            />
            <Picture name="arrowRight" size={20} color={COLORS.color_075EE8} />
          </Row>
        )}
        <Description text={HeadersDes} />
        <SubHeadings fields={taskSubHeading} />
        {!!taskSubHeading?.length && <Divider style={styles.rule} />}
        {task.taskContent?.map(
          field =>
            !!field.label && (
              <Labelled key={field.key ?? field.label} field={field} separator=": " size={14} />
            ),
        )}
        {task.taskFooters && (
          <Row justify="flex-end">
            {hasDescription && <Labelled field={taskDescription} separator=": " numberOfLines={1} fill />}
            {fitBeside(buttonStatus) && <StatusChips chips={buttonStatus} />}
          </Row>
        )}
        {!fitBeside(buttonStatus) && <StatusChips chips={buttonStatus} />}
      </Touch>
      <PlaceFooter task={task} />
    </Card>
  );
}

/**
 * The gap of 4 and the margin of 4 add up to 8 on either side of the divider.
 */
const styles = StyleSheet.create({content: {gap: 4}, rule: {marginVertical: 4}});
