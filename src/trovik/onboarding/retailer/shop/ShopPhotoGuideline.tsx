import {Fragment} from 'react';
import {View} from 'react-native';
import {Divider} from '@/shared/ui/layout';
import {Screen} from '@/shared/ui/Screen';
import {Heading, Txt} from '@/shared/ui/Txt';
import type {ScreenProps} from '@/trovik/core/navigation/routeTypes';
import {AppButton} from '@/trovik/onboarding/common/widgets/AppButton';
import {CommonConst} from '@/trovik/texts/CommonConst';
import {shopPhotoGuidelines} from './shopPhotoTexts';

export const ShopPhotoGuideline = ({navigation}: ScreenProps<'ShopPhotoGuideline'>) => (
  <Screen
    ground="card"
    footer={<AppButton title={CommonConst.OK_LABEL} onPress={() => navigation.goBack()} />}
  >
    {shopPhotoGuidelines.map(([title, ...rules], index) => (
      <Fragment key={title.detailEnglish}>
        {index > 0 && <Divider />}
        <View>
          <Heading weight="bold">{title.detailEnglish}</Heading>
          <Txt size={16} weight="bold">
            {title.detailHindi}
          </Txt>
        </View>
        {rules.map(({detailEnglish, detailHindi}) => (
          <View key={detailEnglish}>
            <Txt size={12}>{detailEnglish}</Txt>
            <Txt size={12} tone="muted">
              {detailHindi}
            </Txt>
          </View>
        ))}
      </Fragment>
    ))}
  </Screen>
);
