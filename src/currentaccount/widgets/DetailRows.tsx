import {Fragment} from 'react';
import {Detail} from '@/shared/ui/Detail';
import {Divider} from '@/shared/ui/layout';
import type {Figure} from '../state/customerProfile';

export type DetailRow = readonly [label: string, value: Figure | undefined];

/** Labels with their values on the right, each under a rule. */
export const DetailRows = ({rows}: {rows: readonly DetailRow[]}) =>
  rows.map(([label, value]) => (
    <Fragment key={label}>
      <Divider />
      <Detail inline label={label} value={`${value ?? ''}`} />
    </Fragment>
  ));
