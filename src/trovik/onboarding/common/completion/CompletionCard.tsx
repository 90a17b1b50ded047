import type {ReactNode} from 'react';
import {StyleSheet} from 'react-native';
import {Screen} from '@/shared/ui/Screen';
import {Txt} from '@/shared/ui/Txt';

interface Props {
  picture: ReactNode;
  message: string;
  button: ReactNode;
}

/** The layout of a flow's last screen. */
export const CompletionCard = ({picture, message, button}: Props) => (
  <Screen ground="card" contentStyle={styles.content} footer={button}>
    {picture}
    <Txt size={16} align="center">
      {message}
    </Txt>
  </Screen>
);

const styles = StyleSheet.create({
  content: {flexGrow: 1, gap: 24, alignItems: 'center', justifyContent: 'center'},
});
