/*
 * Draws what the two biometric steps have in common: the customer's masked numbers above a finger
 * button and a face button, each with its own error lines. The component keeps no state of its
 * own. The number, the errors and the handlers come from `step`, and only the PAN is read from the
 * store. A press goes back through a handler of `step`, and the error or popup it causes arrives
 * with a later render.
 */
import type {ReactNode} from 'react';
import {StyleSheet} from 'react-native';
import {Detail} from '@/shared/ui/Detail';
import {Column, Divider, Row} from '@/shared/ui/layout';
import {Txt} from '@/shared/ui/Txt';
import {useAppState} from '@/trovik/core/state/store';
import {CardContainer} from '@/trovik/core/widgets/CardContainer';
import {CaptureButton} from '@/trovik/onboarding/common/capture/CaptureButton';
import {maskedAadhaar, maskedPan} from '../common/masks';
import {toFirstScreen} from '../common/steps/exits';
import {useDeadBackKey} from '../common/steps/useDeadBackKey';
import {Cont} from '../common/tables/Cont';
import {codeLine, ErrorLines, type Failure} from '../common/widgets/ErrorLines';
import {OkPopup} from '../common/widgets/OkPopup';
import type {CaptureStep} from './useCapture';

interface Props {
  step: CaptureStep;
  /** Shown in a popup that ends the opening, like a failed lookup of the Aadhaar number. */
  ending?: Failure;
  /** Rendered between the customer's numbers and the two ways to capture. */
  children?: ReactNode;
}

/** The customer's masked numbers, and the two ways to capture: finger and face. */
export function CaptureCard({step, ending, children}: Props) {
  const {number, errors, installPrompt} = step;
  // If both are set, the caller's `ending` wins over the failed lookup. Either one opens a popup
  // whose button leads out of the opening, so the customer can't go on from here.
  const deadEnd = ending ?? step.vaultFailure;
  const pan = useAppState('caPanRecords');
  // A press of the hardware back key leaves the customer on this step, so a capture can still
  // follow it.
  useDeadBackKey();
  return (
    <CardContainer>
      <Detail label={Cont.MERCHANT_PAN_NUM} value={maskedPan(pan?.panNo)} />
      <Detail label={Cont.MERCHANT_AADHAR_NUM} value={maskedAadhaar(number)} />
      <Divider />
      {children}
      <Column>
        <Txt weight="medium" align="center">
          {Cont.BIOMETRIC_HEADING_MSG}
        </Txt>
        <CaptureButton
          picture="fingerprint"
          label="Fingerprint"
          isDone={false}
          onPress={step.captureFinger}
        />
        <ErrorLines {...errors.finger} align="center" />
      </Column>
      <Row>
        <Divider style={styles.rule} />
        <Txt weight="bold">{Cont.or}</Txt>
        <Divider style={styles.rule} />
      </Row>
      <Column>
        <Txt weight="medium" align="center">
          {Cont.faceAuth_heading_msg}
        </Txt>
        <CaptureButton
          picture="face"
          label={Cont.faceAuth_heading_msg}
          isDone={false}
          onPress={step.captureFace}
        />
        <ErrorLines {...errors.face} align="center" />
      </Column>
      {installPrompt && (
        <OkPopup
          msg1={Cont.ALERT_ERROR_HEADING + installPrompt.code}
          msg2={installPrompt.message}
          onPress={step.faceAuthAppInstall}
        />
      )}
      {deadEnd && <OkPopup msg1={codeLine(deadEnd.code)} msg2={deadEnd.message} onPress={toFirstScreen} />}
    </CardContainer>
  );
}

/**
 * The two dividers beside the word share the rest of the row equally.
 */
const styles = StyleSheet.create({rule: {flex: 1}});
