import {StyleSheet, Text} from 'react-native';
import {scaled} from '../../../shared/ui/scaling';
import {FONT_FAMILY} from '../../core/look/fonts';

export interface StatusColors {
  backgroundColor: string;
  color: string;
}

/** A status in a few words, in the colours that it stands for. */
export const StatusBadge = ({status = '', colors}: {status?: string; colors: StatusColors}) => (
  <Text style={[styles.badge, colors]}>{status}</Text>
);

const styles = StyleSheet.create({
  badge: {
    alignSelf: 'flex-start',
    flexShrink: 0,
    maxWidth: '45%',
    paddingHorizontal: scaled(8),
    paddingVertical: scaled(3),
    borderRadius: scaled(10),
    overflow: 'hidden',
    fontFamily: FONT_FAMILY.HeroNewMedium,
    fontSize: scaled(11),
    textAlign: 'center',
  },
});
