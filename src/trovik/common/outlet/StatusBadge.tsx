import {StyleSheet} from 'react-native';
import {Badge} from '@/shared/ui/Badge';
import {COLORS} from '@/trovik/core/look/colors';

export interface StatusColors {
  backgroundColor: string;
  color: string;
}

export const statusColors = {
  good: {backgroundColor: COLORS.color_D1EFDC, color: COLORS.color_12853D},
  pending: {backgroundColor: COLORS.color_FFEECE, color: COLORS.color_AD7305},
  bad: {backgroundColor: COLORS.color_ED1C244D, color: COLORS.red},
  none: {backgroundColor: COLORS.white, color: COLORS.black},
} satisfies Record<string, StatusColors>;

/** A status in a few words, in its colours. */
export const StatusBadge = ({status, colors}: {status?: string; colors: StatusColors}) => (
  <Badge text={status} style={[styles.badge, colors]} />
);

const styles = StyleSheet.create({badge: {maxWidth: '45%'}});
