import ChevronDown from 'lucide-react-native/icons/chevron-down';
import ChevronUp from 'lucide-react-native/icons/chevron-up';
import type {ReactNode} from 'react';
import {type StyleProp, StyleSheet, type ViewStyle} from 'react-native';
import {Card} from '@/shared/ui/Card';
import {Divider} from '@/shared/ui/layout';
import {Touch} from '@/shared/ui/Touch';
import {Color} from '../look/theme';

interface Props {
  /** What stands before the chevron, side by side. A press on any part of it opens or closes the card. */
  head: ReactNode;
  isOpen: boolean;
  onToggle: () => void;
  style?: StyleProp<ViewStyle>;
  /** Shown while the card is open. */
  children: ReactNode;
}

export function FoldingCard({head, isOpen, onToggle, style, children}: Props) {
  const Chevron = isOpen ? ChevronUp : ChevronDown;
  return (
    <Card style={style}>
      <Touch aria-expanded={isOpen} onPress={onToggle} style={styles.head}>
        {head}
        <Chevron color={Color.BLUE_BG} />
      </Touch>
      {isOpen && <Divider />}
      {isOpen && children}
    </Card>
  );
}

const styles = StyleSheet.create({head: {flexDirection: 'row', alignItems: 'center', gap: 8}});
