import {Fragment, type ReactNode} from 'react';
import {StyleSheet} from 'react-native';
import {Empty} from '@/shared/ui/Empty';
import {Column, Divider, Row} from '@/shared/ui/layout';
import {Screen} from '@/shared/ui/Screen';
import {Touch} from '@/shared/ui/Touch';
import {Txt} from '@/shared/ui/Txt';
import {Picture, type PictureName} from '@/trovik/assets/pictures';
import {pressStep, type Step, type StepStates} from './steps';

/** The marks of a step, which show its state. */
export interface StepMarks {
  before?: PictureName;
  /** After the title: `label` is a red word, `after` a picture. */
  label?: string;
  after?: PictureName;
  end: PictureName;
  /** What a screen reader says instead of the pictures. */
  spoken: string;
}

interface Props<Key extends string> {
  steps: readonly Step<Key>[];
  states: StepStates<Key>;
  /** The marks of each state. `other` is for all states that aren't listed. */
  marks: {other: StepMarks} & Partial<Record<string, StepMarks>>;
  /** Passed to a step when it is opened. */
  fromScreen: string;
  /** Shown if the steps could not be read. */
  emptyText?: string;
  footer?: ReactNode;
}

/** The steps of an application, each with its state. */
export const StepDashboard = <Key extends string>({
  steps,
  states,
  marks,
  fromScreen,
  emptyText,
  footer,
}: Props<Key>) => (
  <Screen ground="card" footer={footer}>
    <Column gap={0}>
      {steps.map((step, index) => (
        <Fragment key={step.key}>
          {index > 0 && <Divider />}
          <CustomRow
            title={step.title}
            marks={marks[states[step.key] ?? 'other'] ?? marks.other}
            onClick={() => pressStep(step, states, fromScreen)}
          />
        </Fragment>
      ))}
    </Column>
    {!!emptyText && <Empty text={emptyText} />}
  </Screen>
);

const CustomRow = ({title, marks, onClick}: {title: string; marks: StepMarks; onClick: () => void}) => (
  <Touch accessibilityHint={marks.spoken} onPress={onClick} style={styles.row}>
    <Row gap={12}>
      {marks.before && <Picture name={marks.before} size={22} />}
      <Txt fill>{title}</Txt>
      {!!marks.label && (
        <Txt size={12} weight="medium" tone="error">
          {marks.label}
        </Txt>
      )}
      {marks.after && <Picture name={marks.after} size={20} />}
      <Picture name={marks.end} size={20} />
    </Row>
  </Touch>
);

const styles = StyleSheet.create({row: {paddingHorizontal: 4, paddingVertical: 4}});
