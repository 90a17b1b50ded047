// The sheet that asks why an order is rejected.
import {useEffect, useState} from 'react';
import {StyleSheet} from 'react-native';
import {track} from '@/shared/track';
import {Button} from '@/shared/ui/Button';
import {Choice} from '@/shared/ui/Choice';
import {Empty} from '@/shared/ui/Empty';
import {Column} from '@/shared/ui/layout';
import {Panel} from '@/shared/ui/Panel';
import {RADIUS} from '@/shared/ui/tokens';
import {COLORS} from '@/trovik/core/look/colors';
import {closeSheet} from '@/trovik/core/overlays/bottomSheet';
import {useAppState} from '@/trovik/core/state/store';
import {CommonConst} from '@/trovik/texts/CommonConst';
import {EventConst} from '@/trovik/texts/EventConst';

const reasonEvents: Record<string, string | undefined> = {
  'Soundbox is faulty': EventConst.TVK_CLICK_DM_REJECT_ORDER_FAULTY_BTN,
  'Few Sound box are missing in Super box': EventConst.TVK_CLICK_DM_REJECT_ORDER_MISSING_BTN,
  'Super box is not received': EventConst.TVK_CLICK_DM_REJECT_ORDER_NOT_RECEIVED_BTN,
  'Packaging is damaged': EventConst.TVK_CLICK_DM_REJECT_ORDER_DAMAGED_BTN,
  Other: EventConst.TVK_CLICK_DM_REJECT_ORDER_OTHER_BTN,
};

/** The analytics count the first reason as "faulty", whatever it says. */
const trackFirstReason = () => track(EventConst.TVK_CLICK_DM_REJECT_ORDER_FAULTY_BTN);

export function ReasonsList({onReject}: {onReject: (reason: string) => void}) {
  const listed = useAppState('fetchDeviceManagementConfigData')?.metaDataList?.[0]?.rejectReasons;
  const reasons = listed ? listed.split(', ') : [];
  const [selected, setSelected] = useState(reasons[0]);

  useEffect(() => {
    if (listed) trackFirstReason();
  }, [listed]);

  const pick = (reason: string) => {
    track(reasonEvents[reason] ?? 'REJECTION_REASON_SELECTED');
    setSelected(reason);
    if (reason === reasons[0]) trackFirstReason();
  };

  const reject = () => {
    track(EventConst.TVK_CLICK_REJECT_REASON_REJECT_ORDER_BTN);
    onReject(selected);
    closeSheet();
  };

  return (
    <Panel
      title={CommonConst.REASONS_TO_REJECT}
      buttons={!!listed && <Button title={CommonConst.REJECT_ORDER} onPress={reject} />}
    >
      {listed ? (
        <Column gap={0} accessibilityRole="radiogroup">
          {reasons.map(reason => (
            <Choice
              key={reason}
              kind="radio"
              label={reason}
              checked={reason === selected}
              onPress={() => pick(reason)}
              style={[styles.reason, reason === selected && styles.selected]}
            />
          ))}
        </Column>
      ) : (
        <Empty text={CommonConst.NO_RECORD_FOUND} />
      )}
    </Panel>
  );
}

const styles = StyleSheet.create({
  reason: {paddingHorizontal: 12, borderRadius: RADIUS.control},
  selected: {backgroundColor: COLORS.color_ECEDFF},
});
