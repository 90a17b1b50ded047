import type {ReactNode} from 'react';
import {StyleSheet} from 'react-native';
import {Screen} from '@/shared/ui/Screen';

interface Props {
  /** The buttons at the foot of the card. */
  footer?: ReactNode;
  children: ReactNode;
}

/** A screen that is one white card, whose content scrolls. */
export const CardContainer = ({footer, children}: Props) => (
  <Screen ground="card" footer={footer} contentStyle={styles.content}>
    {children}
  </Screen>
);

const styles = StyleSheet.create({content: {flexGrow: 1}});
