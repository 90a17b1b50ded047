import MoveRight from 'lucide-react-native/icons/move-right';
import {StyleSheet, View} from 'react-native';
import {Button} from '@/shared/ui/Button';
import {Column} from '@/shared/ui/layout';
import {Txt} from '@/shared/ui/Txt';
import {RADIUS} from '@/shared/ui/tokens';
import {Cont} from '../constants/Cont';
import {Color} from '../look/theme';
import {currentAccountsOf} from '../state/customerProfile';
import {useHolder} from '../state/store';

const capitalised = (name: string) => `${name}`.replace(/^./, first => first.toUpperCase());

/** The greeting card. A line is rendered only if the profile has its data. */
export function TopBalanceView({navigateToProfile}: {navigateToProfile: () => void}) {
  const profile = useHolder('customerProfile');
  const firstName = profile?.name?.firstName;
  const numbers = currentAccountsOf(profile).map(({accountNumber}) => accountNumber);
  return (
    <Column gap={4} style={styles.card}>
      <View style={[styles.ring, styles.upper]} />
      <View style={[styles.ring, styles.lower]} />
      {!!firstName && (
        <Txt size={20} weight="bold" tone="inverse">
          {Cont.HELLO_MSG + capitalised(firstName)}
        </Txt>
      )}
      {!!profile?.custId && <Txt tone="inverse">{Cont.customer_id + profile.custId}</Txt>}
      {!!profile?.accountList && <Txt tone="inverse">{Cont.Account_Number + numbers.join(', ')}</Txt>}
      <Button
        small
        title={Cont.view_profile}
        color={Color.COLOR_FFAB2F}
        endIcon={<MoveRight size={20} color={Color.COLOR_131B42} />}
        onPress={navigateToProfile}
        style={styles.pill}
        labelStyle={styles.pillLabel}
      />
    </Column>
  );
}

const RING = 180;

const styles = StyleSheet.create({
  card: {padding: 16, borderRadius: RADIUS.sheet, overflow: 'hidden', backgroundColor: Color.COLOR_131B42},
  ring: {
    position: 'absolute',
    width: RING,
    height: RING,
    borderRadius: RING / 2,
    borderWidth: 28,
    borderColor: `${Color.WHITE}12`,
  },
  upper: {top: -90, right: -60},
  lower: {bottom: -120, right: 10},
  pill: {alignSelf: 'flex-start', marginTop: 12, paddingHorizontal: 16, borderRadius: 24},
  pillLabel: {color: Color.COLOR_131B42},
});
