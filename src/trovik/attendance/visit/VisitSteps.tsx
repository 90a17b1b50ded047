import {useIsFocused} from '@react-navigation/native';
import {Boundary} from '@/shared/ui/Boundary';
import {Card} from '@/shared/ui/Card';
import {Column} from '@/shared/ui/layout';
import {Screen} from '@/shared/ui/Screen';
import {Txt} from '@/shared/ui/Txt';
import {Picture} from '@/trovik/assets/pictures';
import {TaskToDoList} from '@/trovik/common/outlet/TaskToDoList';
import type {VisitedOutlet} from '@/trovik/core/state/areas/visits';
import {useAppState} from '@/trovik/core/state/store';
import {CommonConst} from '@/trovik/texts/CommonConst';
import {EventConst} from '@/trovik/texts/EventConst';
import {MainButton} from '../MainButton';
import {CheckedOutMessage} from './CheckedOutMessage';
import {CheckoutPopup, FinalCheckoutPopup} from './CheckOutSheets';
import {MarketForms} from './MarketForms';
import {OutletSummaryCard} from './OutletSummaryCard';
import {PhotoStep} from './PhotoStep';
import {RemarksBox} from './RemarksBox';
import {StepIndicator} from './StepIndicator';
import {usePhotos} from './usePhotos';
import {openSummary, useVisit, type VisitProps} from './useVisit';

/** A visit in steps, for agents who take photos: the tasks, if there are any, the photos, and the remarks. */
export function VisitSteps({merchantDetails, step, navigation}: VisitProps) {
  const outlet = merchantDetails.data ?? {};
  const {remarks, tasks, sheet, showSheet, checkOut} = useVisit(outlet);
  const photos = usePhotos(outlet.Mobile_No ?? '');
  const offersSummary = useAppState('checkInDetails')?.data?.isOutletSummeryEnabled;
  const isFocused = useIsFocused();

  const steps = [
    ...(tasks.length > 0 ? [CommonConst.TASKS_TO_DO] : []),
    CommonConst.ADD_PHOTOS,
    CommonConst.ADDITIONAL_DETAILS,
  ];
  const shown = steps[step - 1];
  const isLast = step === steps.length;
  const goTo = (next: number) => navigation.setParams({step: next});

  const goOn = () => {
    if (shown !== CommonConst.TASKS_TO_DO && !photos.areComplete()) return;
    if (isLast) showSheet('confirm');
    else goTo(step + 1);
  };

  return (
    <>
      <Screen
        // Makes each step begin at the top.
        key={step}
        footer={
          <MainButton
            title={isLast ? CommonConst.CHECKOUT_BUTTON_TEXT : CommonConst.NEXT_BUTTON_TEXT}
            onPress={goOn}
          />
        }
      >
        <StepIndicator titles={steps} current={step} onSelect={goTo} />
        {/* The visit can be checked out even if these parts can't be rendered. */}
        <Boundary around="part">{step === 1 && <OutletCard outlet={outlet} />}</Boundary>
        <Boundary around="part">
          {shown === CommonConst.TASKS_TO_DO && <TaskToDoList tasksToDoList={tasks} />}
        </Boundary>
        {shown === CommonConst.ADD_PHOTOS && <PhotoStep photos={photos} />}
        {isLast && (
          <>
            <RemarksBox
              {...remarks}
              subLabel={CommonConst.REMARKES_SUB_TEXT}
              placeholder={CommonConst.TYPE_HERE}
            />
            <MarketForms />
            {offersSummary && <OutletSummaryCard onPress={() => openSummary(merchantDetails)} />}
          </>
        )}
      </Screen>
      {isFocused && sheet === 'confirm' && (
        <CheckoutPopup
          onClose={() => showSheet(undefined)}
          onConfirm={() => {
            showSheet(undefined);
            checkOut();
          }}
        />
      )}
      {isFocused && sheet === 'final' && (
        <FinalCheckoutPopup onDrag={() => showSheet(undefined)} onConfirm={() => navigation.popToTop()} />
      )}
      <CheckedOutMessage navigation={navigation} event={EventConst.Trovik_CHECK_OUT_SUCCESSFUL} />
    </>
  );
}

const OutletCard = ({outlet: {retailerName, retailerAddress}}: {outlet: VisitedOutlet}) => (
  <Card row>
    <Picture name="outlet" size={40} />
    <Column fill gap={0}>
      <Txt weight="bold">{retailerName}</Txt>
      <Txt size={12} tone="muted">
        {retailerAddress}
      </Txt>
    </Column>
  </Card>
);
