import type {ReactNode} from 'react';
import {StyleSheet} from 'react-native';
import {Empty} from '@/shared/ui/Empty';
import {Column, Divider, Row} from '@/shared/ui/layout';
import {Heading, Span, Txt} from '@/shared/ui/Txt';
import {CardContainer} from '@/trovik/core/widgets/CardContainer';
import {Portrait} from '@/trovik/core/widgets/Portrait';
import {ColumnTitle, cellsInWords, TableHead, TableRow} from '@/trovik/core/widgets/Table';
import {OnboardingConst as text} from '@/trovik/texts/OnboardingConst';

export type StageCells = [stage: string, status: string, time: string];

/** The last column is so narrow that the time of day moves below its date. */
const columns = [
  {title: text.STAGES, flex: 6},
  {title: text.STATUS, flex: 5},
  {title: text.TIMESTAMP, flex: 4},
];

interface Props {
  name: string;
  facts: [label: string, value: string][];
  /** Missing if the bank has no data. */
  stages?: StageCells[];
  /** Shown under the stages. */
  note?: ReactNode;
}

/** The applicant, and the table of the application's stages. */
export const ApplicationStatus = ({name, facts, stages, note}: Props) => (
  <CardContainer>
    <Row gap={12}>
      <Portrait size={40} />
      <Heading fill>{name}</Heading>
    </Row>
    <Divider />
    <Column gap={4}>
      {facts.map(([label, value]) => (
        <Txt key={label}>
          {`${label} :  `}
          <Span weight="bold">{value}</Span>
        </Txt>
      ))}
    </Column>
    <Column gap={0}>
      <TableHead>
        {columns.map(({title, flex}) => (
          <ColumnTitle key={title} align="center" style={{flex}}>
            {title}
          </ColumnTitle>
        ))}
      </TableHead>
      {stages?.map((cells, index) => (
        <TableRow
          // biome-ignore lint/suspicious/noArrayIndexKey: two of the bank's stages may have the same name
          key={index}
          label={cellsInWords(columns.map(({title}, place) => [place ? title : '', cells[place]]))}
          style={styles.stage}
        >
          {columns.map(({title, flex}, place) => (
            <Txt key={title} size={12} align="center" style={{flex}}>
              {cells[place]}
            </Txt>
          ))}
        </TableRow>
      ))}
    </Column>
    {stages ? note : <Empty text={text.NO_DATA_FOUND} />}
  </CardContainer>
);

const styles = StyleSheet.create({stage: {minHeight: 70}});
