import {memo} from 'react';
import {StyleSheet} from 'react-native';
import {asText, recordsIn} from '@/shared/asSent';
import {COLORS} from '@/trovik/core/look/colors';
import {openRoute} from '@/trovik/core/navigation/openRoute';
import type {RetailerStatusRecord} from '@/trovik/core/state/areas/rekyc';
import {useAppState} from '@/trovik/core/state/store';
import {NumberedRow, NumberedTable} from '@/trovik/core/widgets/NumberedTable';

export function TableComp() {
  const retailers = useAppState('retOnbStatus');
  return (
    <NumberedTable
      titles={['S.No', 'Name', 'Check Status']}
      entries={retailers}
      renderRow={(retailer, number) => <RetailerRow retailer={retailer} number={number} />}
    />
  );
}

const isSignUpActive = ({state}: RetailerStatusRecord) =>
  asText(recordsIn(state).find(({key}) => key === 'Retailer Signup')?.status).toLowerCase() === 'active';

// Memoised, because the list renders its rows again at every scroll step.
const RetailerRow = memo(({retailer, number}: {retailer: RetailerStatusRecord; number: number}) => {
  const name = asText(retailer.name);
  const isActive = isSignUpActive(retailer);
  return (
    <NumberedRow
      number={number}
      badgeStyle={isActive ? styles.signedUp : styles.notSignedUp}
      name={name}
      label={name ? `Check status of ${name}` : 'Check status'}
      hint={isActive ? 'Signed up' : 'Not signed up'}
      onPress={() => openRoute('retonbrdstatus', {retData: retailer})}
    />
  );
});

const styles = StyleSheet.create({
  signedUp: {color: COLORS.white, backgroundColor: COLORS.green},
  notSignedUp: {color: COLORS.white, backgroundColor: COLORS.red},
});
