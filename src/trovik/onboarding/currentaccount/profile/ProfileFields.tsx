/*
 * Shows the KYC and PAN facts as plain details and collects the father's name, education and
 * marital status through the form inside the given profile. The father's name is a field only when
 * panFatherName is empty; a known name is shown and can't be typed over. Consents and request
 * errors both come from foot, so a hook that gives its foot other consents changes the list here
 * too. If isIncomplete is set, a popup appears whose button leads to the first screen.
 */
import type {ReactNode} from 'react';
import {StyleSheet} from 'react-native';
import {Detail} from '@/shared/ui/Detail';
import {Column, Row} from '@/shared/ui/layout';
import {Portrait} from '@/trovik/core/widgets/Portrait';
import {StepConsentList} from '../common/consents/StepConsentList';
import {errorPrismicValue} from '../common/content/errorPrismicValue';
import {ListField, TextField} from '../common/details/fields';
import {fullNameOf} from '../common/details/fullNameOf';
import {RequestError} from '../common/details/RequestError';
import {toFirstScreen} from '../common/steps/exits';
import {Cont} from '../common/tables/Cont';
import {OkPopup} from '../common/widgets/OkPopup';
import type {ProfileForm} from './useProfileForm';

interface Props {
  profile: ProfileForm;
  /** Further details of the permanent address. */
  children?: ReactNode;
}

/** What the bank knows of the customer, and the fields for what it still asks. */
export function ProfileFields({profile, children}: Props) {
  // Of the address only house and landMark are used here. Empty parts are dropped before the join,
  // so a house 'H' without a landmark gives 'H' with no space after it.
  const {kyc, pan, panFatherName, form, lists, foot} = profile;
  return (
    <>
      <Row gap={16}>
        <Portrait photo={kyc.photo} size={80} />
        <Column fill>
          <Detail label={Cont.FULL_NAME} value={fullNameOf(kyc)} />
          <Row align="flex-start">
            <Detail label={Cont.DOB} value={pan.dob} style={styles.wide} />
            <Detail label={Cont.GENDER} value={kyc.gender} style={styles.narrow} />
          </Row>
        </Column>
      </Row>
      <Detail label={Cont.PERMANENT_ADD} value={[kyc.house, kyc.landMark].filter(Boolean).join(' ')} />
      {children}
      {panFatherName ? (
        <Detail label={Cont.FATHERS_NAME} value={panFatherName} />
      ) : (
        <TextField
          form={form}
          name="fatherName"
          label={Cont.FATHERS_NAME}
          required
          maxLength={50}
          onChange={profile.handleFathersNameChange}
        />
      )}
      <ListField
        form={form}
        name="educationalLevel"
        label={Cont.EDUCATION_QUALIFICATION}
        required
        choices={lists.educationalLevels}
      />
      <ListField
        form={form}
        name="maritalStatus"
        label={Cont.MARITAL_STATUS}
        required
        choices={lists.maritalStatus}
      />
      <StepConsentList consents={foot.consents} />
      <RequestError foot={foot} />
      {profile.isIncomplete && (
        <OkPopup
          msg2={errorPrismicValue(Cont.basicDetailsError, Cont.PROFILE_DETAILS_VALIDATION_ERR)}
          onPress={toFirstScreen}
        />
      )}
    </>
  );
}

/**
 * Date of birth and gender share the free width of their row 3 to 2, for example 120 and 80 of
 * 200.
 */
const styles = StyleSheet.create({wide: {flex: 3}, narrow: {flex: 2}});
