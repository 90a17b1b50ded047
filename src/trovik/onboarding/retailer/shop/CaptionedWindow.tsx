import type {ReactNode} from 'react';
import {StyleSheet} from 'react-native';
import {Txt} from '@/shared/ui/Txt';
import {RADIUS} from '@/shared/ui/tokens';
import {Window} from '@/shared/ui/Window';
import {COLORS} from '@/trovik/core/look/colors';

const SHADE = COLORS.color_dark_transparent_black;

/** An animation over the whole screen, with a caption under it. The user can't close it. */
export const CaptionedWindow = ({caption, children}: {caption: string; children: ReactNode}) => (
  <Window label={caption} dimmer={SHADE} style={styles.box}>
    {children}
    <Txt size={16} tone="inverse" align="center" style={styles.caption}>
      {caption}
    </Txt>
  </Window>
);

const styles = StyleSheet.create({
  box: {width: '80%', maxWidth: 400, alignItems: 'center', gap: 24},
  caption: {alignSelf: 'stretch', padding: 16, borderRadius: RADIUS.card, backgroundColor: SHADE},
});
