import {addressValidation, districtValidation} from '@/trovik/core/validators';
import {CommonConst as text} from '@/trovik/texts/CommonConst';
import {EventConst} from '@/trovik/texts/EventConst';
import type {FseFieldSpec} from '../widgets/FseField';

type OfficeField = 'address' | 'landmark' | 'district';

export const officeFields: Record<OfficeField, FseFieldSpec<OfficeField>> = {
  address: {
    name: 'address',
    title: 'Office address',
    placeholder: 'Floor, Street, etc.',
    maxLength: 24,
    filter: addressValidation,
    typing: {event: EventConst.CLICK_FSE_DIS_OFFICE_ADDRESS_INPUT, after: 0},
  },
  landmark: {
    name: 'landmark',
    title: 'Landmark',
    placeholder: 'Landmark',
    maxLength: 24,
    filter: addressValidation,
    typing: {event: EventConst.CLICK_FSE_DIS_OFFICE_LANDMARK_INPUT, after: 0},
  },
  district: {
    name: 'district',
    title: 'District',
    placeholder: 'District',
    maxLength: 24,
    filter: districtValidation,
    typing: {event: EventConst.CLICK_FSE_DIS_OFFICE_DISTRICT_INPUT, after: 0},
  },
};

/** The message and the event for each field that is empty, in the order in which the fields are checked. */
export const whenEmpty: [field: OfficeField, message: string, event: string][] = [
  ['address', text.FSE_ENTER_VALID_ADDRESS, EventConst.VIEW_FSE_DIS_OFFICE_ADDRESS_INPUT_ERROR],
  ['landmark', text.FSE_ENTER_VALID_LANDMARK, EventConst.VIEW_FSE_DIS_OFFICE_LANDMARK_ERROR],
  ['district', text.FSE_ENTER_VALID_DISTRICT_NAME, EventConst.VIEW_FSE_DIS_OFFICE_DISTRICT_ERROR],
];
