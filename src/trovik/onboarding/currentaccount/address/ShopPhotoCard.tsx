import {useState} from 'react';
import {Button} from '@/shared/ui/Button';
import {FieldError} from '@/shared/ui/FieldError';
import {Link} from '@/shared/ui/Link';
import {Column, Row} from '@/shared/ui/layout';
import {Heading, Txt} from '@/shared/ui/Txt';
import {PhotoRulesSheet} from '@/trovik/onboarding/common/documents/PhotoRulesSheet';
import {Cont} from '../common/tables/Cont';
import {MsgPopup} from '../common/widgets/MsgPopup';
import {OkPopup} from '../common/widgets/OkPopup';
import type {Side} from './addressRequests';
import {PhotoSlot} from './PhotoSlot';
import type {ShopPhotos} from './useShopPhotos';

const guidelines = {
  [Cont.front_shop_rules]: [
    Cont.front_criteria1,
    Cont.front_criteria2,
    Cont.front_criteria3,
    Cont.front_criteria4,
  ],
  [Cont.inside_shop_rules]: [
    Cont.inside_criteria1,
    Cont.inside_criteria2,
    Cont.inside_criteria3,
    Cont.inside_criteria4,
  ],
};

export function ShopPhotoCard({photos, onTake}: {photos: ShopPhotos; onTake: () => void}) {
  const [showsGuidelines, setShowsGuidelines] = useState(false);
  const {paths, stage, refusal} = photos;
  const isVerified = stage === 'verified';
  const [toDo, done] = photos.needsVerification
    ? [Cont.VERIFY_BUTTON, Cont.VERIFIED_BUTTON]
    : [Cont.CORR_ADDRESS_UPLOAD, Cont.UPLOADED];
  const slot = (side: Side) => ({
    path: paths[side],
    isLocked: isVerified,
    onRemove: () => photos.remove(side),
    onTake() {
      onTake();
      void photos.take(side);
    },
  });
  return (
    <Column gap={12}>
      <Column gap={0}>
        <Heading>{Cont.UPLOAD_OFFICE_PHOTOS}</Heading>
        <Row wrap gap={0} justify="space-between">
          <Txt size={12} tone="muted">
            {Cont.FILE_SIZE}
          </Txt>
          <Link
            title={Cont.Show_photo_guideline}
            size={12}
            disabled={isVerified}
            onPress={() => setShowsGuidelines(true)}
          />
        </Row>
        <Row gap={16} align="flex-start">
          <PhotoSlot label={Cont.FRONT_SHOP} {...slot('front')} />
          <PhotoSlot label={Cont.INSIDE_SHOP} {...slot('inside')} />
        </Row>
      </Column>
      <Button
        kind="outlined"
        small
        title={isVerified ? done : toDo}
        disabled={!photos.maySend}
        onPress={photos.onValidateImages}
      />
      <FieldError text={photos.hint} />
      {showsGuidelines && (
        <PhotoRulesSheet
          title={Cont.Show_photo_guideline}
          rules={guidelines}
          onClose={() => setShowsGuidelines(false)}
        />
      )}
      {stage === 'verifying' && <MsgPopup msg1={Cont.validateWaitingMsg} />}
      {refusal !== undefined && <OkPopup msg2={refusal} onPress={photos.acknowledge} />}
    </Column>
  );
}
