import {StyleSheet} from 'react-native';
import {Screen} from '@/shared/ui/Screen';
import {WINDOW_HEIGHT} from '@/shared/ui/scaling';
import {Heading, Txt} from '@/shared/ui/Txt';
import {useDeadBackKey} from '../steps/useDeadBackKey';
import {CountdownRing, type RingProps} from './CountdownRing';

/** A screen on which the user can only wait for the bank. */
export function WaitingCard({title, text, ...ring}: RingProps & {title: string; text: string}) {
  useDeadBackKey();
  return (
    <Screen ground="card" contentStyle={styles.content}>
      <CountdownRing {...ring} />
      <Heading size={20} align="center">
        {title}
      </Heading>
      <Txt tone="muted" align="center">
        {text}
      </Txt>
    </Screen>
  );
}

const styles = StyleSheet.create({content: {alignItems: 'center', gap: 16, paddingTop: WINDOW_HEIGHT / 6}});
