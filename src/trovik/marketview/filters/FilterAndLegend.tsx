import {type ReactNode, useState} from 'react';
import {StyleSheet} from 'react-native';
import {track} from '@/shared/track';
import {Row} from '@/shared/ui/layout';
import {Sheet} from '@/shared/ui/Sheet';
import {IconButton} from '@/shared/ui/Touch';
import {Txt} from '@/shared/ui/Txt';
import {Picture} from '@/trovik/assets/pictures';
import {COLORS} from '@/trovik/core/look/colors';
import {CommonConst} from '@/trovik/texts/CommonConst';
import type {Legend} from '../records';
import {CancelAndApply} from './CancelAndApply';
import {LegendGroups} from './LegendGroups';

type Mode = 'filter' | 'info';

interface Props {
  events: Record<Mode | 'cancel' | 'apply', string>;
  /** How many filters are applied. */
  count?: number;
  legend?: Legend;
  /** If false, the buttons open nothing. */
  hasPanel?: boolean;
  onOpen?: () => void;
  onCancel?: () => void;
  onApply: () => void;
  /** The sections of the filter panel. */
  children: ReactNode;
}

/** The two buttons on the right of a tool bar, and the panels that they open. */
export function FilterAndLegend(props: Props) {
  const {events, count = 0, legend, hasPanel = true, onOpen, onCancel, onApply, children} = props;
  const [mode, setMode] = useState<Mode>();
  const close = () => setMode(undefined);

  function open(wanted: Mode) {
    track(events[wanted]);
    onOpen?.();
    if (hasPanel) setMode(wanted);
  }

  function answer(button: 'cancel' | 'apply', act?: () => void) {
    track(events[button]);
    close();
    act?.();
  }

  return (
    <Row gap={0}>
      <IconButton
        label={CommonConst.LABEL_FILTER_MODAL}
        accessibilityHint={count > 0 ? `${count} applied` : undefined}
        onPress={() => open('filter')}
      >
        <Picture name="filter" />
        {count > 0 && (
          <Txt size={10} weight="bold" tone="inverse" align="center" style={styles.badge}>
            {count > 10 ? count : CommonConst.PREFIX_ZERO + count}
          </Txt>
        )}
      </IconButton>
      <IconButton label={CommonConst.LABEL_INFO_MODAL} onPress={() => open('info')}>
        <Picture name="legend" />
      </IconButton>
      {mode === 'filter' && (
        <Sheet
          title={CommonConst.LABEL_FILTER_MODAL}
          onClose={close}
          onBack={close}
          buttons={
            <CancelAndApply
              onCancel={() => answer('cancel', onCancel)}
              onApply={() => answer('apply', onApply)}
            />
          }
        >
          {children}
        </Sheet>
      )}
      {mode === 'info' && (
        <Sheet title={CommonConst.LABEL_INFO_MODAL} onClose={close} onBack={close}>
          <LegendGroups legend={legend} />
        </Sheet>
      )}
    </Row>
  );
}

const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    top: 2,
    right: 0,
    minWidth: 20,
    paddingHorizontal: 4,
    paddingVertical: 2,
    borderRadius: 10,
    backgroundColor: COLORS.defaultRed,
  },
});
