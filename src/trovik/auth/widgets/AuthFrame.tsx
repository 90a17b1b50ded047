import type {ReactNode} from 'react';
import {ScrollView, StyleSheet, Text, useWindowDimensions, View} from 'react-native';
import {COLORS} from '../../core/look/colors';
import {FONT_FAMILY} from '../../core/look/fonts';
import {Logo} from '../../core/widgets/Logo';
import {Backdrop} from './Backdrop';

interface Props {
  /** The line between the logo and the form. */
  description?: string;
  children: ReactNode;
}

/** The page of the signed-out screens: the app's background, and over it a white card with the logo. */
export function AuthFrame({description, children}: Props) {
  const {height} = useWindowDimensions();
  return (
    <View style={styles.page}>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        <Backdrop height={height * 0.2} />
        <View style={styles.card}>
          <View style={styles.form}>
            <Logo />
            {!!description && (
              <Text style={[styles.description, {minHeight: height * 0.08}]}>{description}</Text>
            )}
            {children}
          </View>
        </View>
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: COLORS.white},
  content: {flexGrow: 1},
  card: {
    flexGrow: 1,
    marginTop: -20,
    paddingTop: 20,
    paddingBottom: 12,
    paddingHorizontal: 24,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: COLORS.white,
  },
  form: {flexGrow: 1, width: '100%', maxWidth: 480, alignSelf: 'center'},
  description: {
    marginTop: 12,
    fontFamily: FONT_FAMILY.HeroNewRegular,
    fontSize: 16,
    lineHeight: 22,
    textAlign: 'center',
    color: COLORS.color_292C31,
  },
});
