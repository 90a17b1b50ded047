// The sheets that ask the agent to confirm the booking of a device or a carton.
import type {ReactNode} from 'react';
import {Panel} from '@/shared/ui/Panel';
import {Heading, Txt} from '@/shared/ui/Txt';
import {CommonConst} from '@/trovik/texts/CommonConst';
import type {DeviceValidationResult, SuperboxScanRequest} from '../deviceRecords';
import {BoxDetails, DetailsRow, formatMessage, SheetButtons} from './sheetParts';

interface Answers {
  onNo: () => void;
  onYes: () => void;
}

export const DeviceSheet = ({device, ...answers}: Answers & {device: DeviceValidationResult}) => (
  <ConfirmationSheet
    {...answers}
    heading={device.headerMessage}
    note={device.subHeaderMessage}
    hideButton={device.hideButton}
  >
    <DetailsRow
      left={[CommonConst.DEVICE_IMEI, device.deviceId]}
      right={[CommonConst.SIM_NUMBER, device.simNo]}
    />
  </ConfirmationSheet>
);

const intoStock = {
  heading: CommonConst.SUPERBOX_CONFIRMATION_HEADER_MSG,
  note: CommonConst.SUPERBOX_CONFIRMATION_SUBHEADER_MSG.replace('{highlightedText}', "'yes'"),
};

const cartonTexts: Record<SuperboxScanRequest['status'], {heading: string; note?: string}> = {
  Accepted: intoStock,
  Redeploy: intoStock,
  Rejected: {heading: CommonConst.SUPERBOX_REJECTION_HEADER_MSG},
  Repair: {heading: CommonConst.SUPERBOX_REPAIR_HEADER_MSG},
};

export function CartonSheet({carton, ...answers}: Answers & {carton: SuperboxScanRequest}) {
  const {heading, note} = cartonTexts[carton.status];
  const count = carton.deviceIdLists.length;
  return (
    <ConfirmationSheet {...answers} heading={heading.replace('{deviceCount}', String(count))} note={note}>
      <BoxDetails id={carton.superBoxId} count={count} />
    </ConfirmationSheet>
  );
}

interface Props extends Answers {
  heading?: string;
  note?: string;
  hideButton?: unknown;
  children: ReactNode;
}

const ConfirmationSheet = ({heading, note, hideButton, onNo, onYes, children}: Props) => (
  <Panel
    buttons={
      <SheetButtons
        hideButton={hideButton}
        left={{label: CommonConst.NO_BTN_LABEL, onPress: onNo}}
        right={{label: CommonConst.YES_BTN_LABEL, onPress: onYes}}
      />
    }
  >
    <Heading size={18} weight="regular" align="center">
      {formatMessage(heading)}
    </Heading>
    {!!note && (
      <Txt size={12} align="center">
        {formatMessage(note)}
      </Txt>
    )}
    {children}
  </Panel>
);
