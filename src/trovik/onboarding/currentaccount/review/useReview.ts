import {useState} from 'react';
import {useOnFirstShow} from '@/shared/hooks/useOnShow';
import {openRoute} from '@/trovik/core/navigation/openRoute';
import type {ScreenProps} from '@/trovik/core/navigation/routeTypes';
import {dispatch, useAppState} from '@/trovik/core/state/store';
import {errorPrismicValue} from '../common/content/errorPrismicValue';
import {maskedPan} from '../common/masks';
import {useStep} from '../common/steps/useStep';
import {Cont} from '../common/tables/Cont';
import {type Application, readApplication} from './reviewRequests';
import type {DocumentsRecord} from './sections';

type EditRoute = 'EditBasicDetails' | 'EditCorrAddressDetails' | 'EditBusinessDeatils';

const documentsOf = (panNo: string | undefined, aadhaar: string | undefined): DocumentsRecord => ({
  pan_num: maskedPan(panNo),
  aadhaar_num: aadhaar,
  aadhaar_Num_Error: aadhaar ? '' : errorPrismicValue(Cont.finalBiometricError, Cont.aadhaarNumberError),
});

export function useReview({navigation}: ScreenProps<'ReviewScreen'>) {
  const pan = useAppState('caPanRecords');
  const {run, isBusy} = useStep();
  const [application, setApplication] = useState<Application>({});

  useOnFirstShow(async () => {
    const read = await run(readApplication);
    if (read) setApplication(read);
  });

  /** Without `route`, the nominee is edited: it has no edit screen, but its step is directly below the review. */
  function onPressEdit(route?: EditRoute) {
    navigation.goBack();
    if (!route) return;
    dispatch.editReviewFlag(true);
    openRoute(route);
  }

  const handleProceed = () => openRoute('TncPage', {fromScreen: 'TncPage'});

  const {aadhaar, ...sections} = application;
  const documents = aadhaar && documentsOf(pan?.panNo, aadhaar.masked);
  return {...sections, documents, isBusy, onPressEdit, handleProceed};
}
