// Two bottom sheets whose content other screens put into the state.

import type {ReactElement} from 'react';
import {Boundary} from '@/shared/ui/Boundary';
import {Empty} from '@/shared/ui/Empty';
import {Sheet} from '@/shared/ui/Sheet';
import {dispatch, useAppState} from '../state/store';
import {closeSheet} from './bottomSheet';

interface Props {
  /** Must have its own margins and scrolling, like a `Panel` or an `OptionList`. */
  content?: ReactElement | null;
  onClose: () => void;
}

const GlobalSheet = ({content, onClose}: Props) => (
  <Boundary around="overlay" wayBack={{go: onClose}}>
    <Sheet bare onGrip={onClose}>
      {content ?? <Empty text="No Content Available" />}
    </Sheet>
  </Boundary>
);

export function CustomBottomSheet() {
  const content = useAppState('fetchCustomBottomSheetContent');
  return <GlobalSheet content={content} onClose={closeSheet} />;
}

export function CustomConfigModal() {
  const content = useAppState('fetchMarketViewBottomContent');
  return <GlobalSheet content={content} onClose={() => dispatch.showMarketViewBottomSheet(false)} />;
}
