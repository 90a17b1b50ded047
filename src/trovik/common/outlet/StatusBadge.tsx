import {StyleSheet} from 'react-native';
import {Badge} from '../../../shared/ui/Badge';

export interface StatusColors {
  backgroundColor: string;
  color: string;
}

/** A status in a few words, in the colours that it stands for. */
export const StatusBadge = ({status, colors}: {status?: string; colors: StatusColors}) => (
  <Badge text={status} style={[styles.badge, colors]} />
);

const styles = StyleSheet.create({badge: {maxWidth: '45%'}});
