import {Link} from '@/shared/ui/Link';
import {Column, Row} from '@/shared/ui/layout';
import {starred, Txt} from '@/shared/ui/Txt';
import {TARGET} from '@/shared/ui/tokens';
import {openRoute} from '@/trovik/core/navigation/openRoute';
import {PhotoStrip} from '@/trovik/onboarding/common/documents/PhotoStrip';
import type {Side} from '@/trovik/onboarding/common/documents/shopPhotos';
import {UploadLink} from '@/trovik/onboarding/common/documents/UploadRow';
import {StateMark} from '@/trovik/onboarding/common/widgets/StateMark';
import {OnboardingConst} from '@/trovik/texts/OnboardingConst';
import {shopPhotoTexts as text} from './shopPhotoTexts';
import type {ShopPhotos} from './useShopPhotos';

const sides: [Side, label: string][] = [
  ['inside', text.insideShopPhoto],
  ['outside', text.outsideShopPhoto],
];

export const openGuideline = () => openRoute('ShopPhotoGuideline');

export const ShopPhotoFields = ({photos}: {photos: ShopPhotos}) => (
  <Column gap={16}>
    <Row wrap gap={0} justify="space-between">
      <Txt weight="medium">{starred(text.uploadShopPhotos)}</Txt>
      <Link title={text.shopPhotoGuideline} size={12} onPress={openGuideline} />
    </Row>
    {sides.map(([side, label]) => (
      <PhotoStrip
        key={side}
        label={label}
        photos={photos.photosOf(side)}
        onTake={() => photos.take(side)}
        onRemove={path => photos.remove(side, path)}
      />
    ))}
    <Row wrap justify="space-between" style={{minHeight: TARGET}}>
      {photos.sent ? (
        <StateMark text={OnboardingConst.UPLOADED_SUCCESSFULLY} />
      ) : (
        <UploadLink onPress={photos.upload} />
      )}
      {!!photos.size && (
        <Txt size={12} tone="muted">
          {`File Size: ${photos.size} MB`}
        </Txt>
      )}
    </Row>
  </Column>
);
