// The sheet that shows the result of a booking.
import {Column} from '@/shared/ui/layout';
import {Panel} from '@/shared/ui/Panel';
import {Txt, type TxtProps} from '@/shared/ui/Txt';
import {Picture} from '@/trovik/assets/pictures';
import {CommonConst} from '@/trovik/texts/CommonConst';
import type {DeviceSaveResult} from '../deviceRecords';
import type {BookingKind} from './scanPurpose';
import {BoxDetails, formatMessage, SheetButtons} from './sheetParts';

interface Props {
  kind: BookingKind;
  result: DeviceSaveResult;
  onOk: () => void;
  onScanMore: () => void;
}

export function ResultSheet({kind, result, onOk, onScanMore}: Props) {
  const picture = pictureOf(kind, result);
  const message = messageOf(kind, result);
  const isFull = result.thresholdAlert === CommonConst.INVENTORY_FULL;
  return (
    <Panel
      buttons={
        <SheetButtons
          hideButton={result.hideButton}
          left={{label: CommonConst.LABEL_BUTTON_OK, onPress: onOk}}
          right={{
            label: CommonConst.SCAN_MORE_BTN_LABEL,
            onPress: onScanMore,
            icon: <Picture name="scanMore" size={20} />,
          }}
        />
      }
    >
      {picture && (
        <Column align="center">
          <Picture {...picture} size={56} />
        </Column>
      )}
      {!!message && (
        <Column gap={4}>
          {formatDeviceStatusMessage(message).map((line, position) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: only its position identifies a line
            <Txt key={position} size={16} align="center" {...firstLines[position]}>
              {line}
            </Txt>
          ))}
        </Column>
      )}
      {kind === CommonConst.ACCEPTED && !!result.warningMessage && (
        <Txt size={isFull ? 18 : 12} weight={isFull ? 'regular' : 'bold'} align="center">
          {formatMessage(result.warningMessage)}
        </Txt>
      )}
      {kind !== CommonConst.REFURBISHED && <BoxDetails id={result.deviceId} count={result.count} />}
    </Panel>
  );
}

function pictureOf(kind: BookingKind, {thresholdAlert}: DeviceSaveResult) {
  if (kind === CommonConst.REFURBISHED || thresholdAlert === CommonConst.INVENTORY_FULL)
    return {name: 'noEntry', label: 'Error'} as const;
  if (thresholdAlert !== CommonConst.THRESHOLD_ALERT) return {name: 'tick', label: 'Success'} as const;
  return kind === CommonConst.ACCEPTED ? ({name: 'warning', label: 'Warning'} as const) : undefined;
}

function messageOf(kind: BookingKind, {outputMessage, sku}: DeviceSaveResult) {
  if (kind === CommonConst.ACCEPTED || kind === CommonConst.REFURBISHED) return outputMessage;
  const isPlainRejection = kind === CommonConst.REJECTED && !outputMessage;
  return isPlainRejection ? `${sku ?? ''} ${CommonConst.REJECTED_SUCCESSFULLY_MESSAGE}` : undefined;
}

function formatDeviceStatusMessage(text: string): string[] {
  if (text.includes(',')) return text.split(',').map(line => line.trim());
  return [/soundbox/i.test(text) ? text : CommonConst.SOUNDBOX + text];
}

const firstLines: TxtProps[] = [
  {size: 18, weight: 'semiBold'},
  {size: 18, weight: 'semiBold', tone: 'error'},
];
