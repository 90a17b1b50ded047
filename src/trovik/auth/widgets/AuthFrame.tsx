import type {ReactNode} from 'react';
import {StyleSheet, useWindowDimensions, View} from 'react-native';
import {Column} from '@/shared/ui/layout';
import {Screen} from '@/shared/ui/Screen';
import {Txt} from '@/shared/ui/Txt';
import {RADIUS} from '@/shared/ui/tokens';
import {COLORS} from '@/trovik/core/look/colors';
import {Logo} from '@/trovik/core/widgets/Logo';
import {Backdrop} from './Backdrop';

interface Props {
  /** The line between the logo and the form. */
  description?: string;
  children: ReactNode;
}

/** The page of the screens before the sign-in: the app's background, and on it a white card with the logo. */
export function AuthFrame({description, children}: Props) {
  const {height} = useWindowDimensions();
  return (
    <Screen ground="white" contentStyle={styles.page}>
      <Backdrop height={height * 0.2} />
      <View style={styles.card}>
        <Column style={styles.form}>
          <Logo />
          {!!description && (
            <Txt size={16} align="center" style={{minHeight: height * 0.08}}>
              {description}
            </Txt>
          )}
          {children}
        </Column>
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: {maxWidth: '100%', gap: 0, padding: 0},
  card: {
    flexGrow: 1,
    marginTop: -RADIUS.sheet,
    paddingTop: 24,
    paddingBottom: 12,
    paddingHorizontal: 24,
    borderTopLeftRadius: RADIUS.sheet,
    borderTopRightRadius: RADIUS.sheet,
    backgroundColor: COLORS.white,
  },
  form: {flexGrow: 1, width: '100%', maxWidth: 480, alignSelf: 'center'},
});
