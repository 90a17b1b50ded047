/*
 * Draws a task as a card with a heading, a grid of labels with their values, a description and the
 * map footer. It shares its smaller parts with the other layout but takes its chips from the
 * headers. It has no press handler of its own; the footer's map link still works.
 */
import {Fragment} from 'react';
import {Card} from '@/shared/ui/Card';
import {Divider, Row} from '@/shared/ui/layout';
import {Txt} from '@/shared/ui/Txt';
import {COLORS} from '@/trovik/core/look/colors';
import {Grid} from '../Grid';
import {Description, fitBeside, PlaceFooter, StatusChips, SubHeadings, textOf} from './taskCardParts';
import type {TaskItem} from './taskRequests';

/** Layout 2 of a task: values in pairs. The card itself can't be pressed. */
export function VillageTaskCard({task}: {task: TaskItem}) {
  // Each of the three sections can be missing, and is then skipped.
  const {taskHeaders, taskContent, taskFooters} = task;
  // Up to two chips stand beside the heading, while three or more move below the description.
  // Without headers this is undefined, which counts as none.
  const chips = taskHeaders?.buttonStatus;
  return (
    <Card>
      {taskHeaders && (
        <>
          <Row>
            <Txt size={16} weight="bold" color={COLORS.black} numberOfLines={1} fill>
              {textOf(taskHeaders.taskHeading ?? {})}
            </Txt>
            {fitBeside(chips) && <StatusChips chips={chips} />}
          </Row>
          <Description text={taskHeaders.HeadersDes} />
          <SubHeadings fields={taskHeaders.taskSubHeading} />
          <Divider />
        </>
      )}
      {taskContent && (
        <Grid columns={2}>
          {taskContent.map(
            field =>
              !!field.label && (
                <Fragment key={field.label}>
                  <Txt size={12} tone="muted" numberOfLines={1}>
                    {field.label}
                  </Txt>
                  <Txt weight="bold" color={field.color || COLORS.black}>
                    {textOf(field)}
                  </Txt>
                </Fragment>
              ),
          )}
        </Grid>
      )}
      <Description text={taskFooters?.taskDescription?.extradis} />
      {!fitBeside(chips) && <StatusChips chips={chips} />}
      <PlaceFooter task={task} />
    </Card>
  );
}
