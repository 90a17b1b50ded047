// The two bottom sheets whose whole content other screens put into the state.

import type {ReactElement} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {ModalFrame} from '../../../shared/ui/ModalFrame';
import {COLORS} from '../look/colors';
import {dispatch, useAppState} from '../state/store';
import {GrabBar} from '../widgets/GrabBar';

interface Props {
  content?: ReactElement | null;
  onClose: () => void;
}

const GlobalSheet = ({content, onClose}: Props) => (
  <ModalFrame place="flex-end">
    <View style={styles.sheet}>
      <GrabBar onClose={onClose} />
      {content ?? <Text style={styles.empty}>No Content Available</Text>}
    </View>
  </ModalFrame>
);

export function CustomBottomSheet() {
  const content = useAppState('fetchCustomBottomSheetContent');
  return <GlobalSheet content={content} onClose={() => dispatch.showCustomBottomSheet(false)} />;
}

export function CustomConfigModal() {
  const content = useAppState('fetchMarketViewBottomContent');
  return <GlobalSheet content={content} onClose={() => dispatch.showMarketViewBottomSheet(false)} />;
}

const styles = StyleSheet.create({
  sheet: {
    maxHeight: '94%',
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: COLORS.white,
  },
  empty: {paddingBottom: 32, textAlign: 'center', color: COLORS.black},
});
