import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {Screen} from '@/shared/ui/Screen';
import {FormFields} from '@/trovik/onboarding/common/form/FormField';
import type {Form} from '@/trovik/onboarding/common/form/form';
import {AppButton} from '@/trovik/onboarding/common/widgets/AppButton';
import {CommonConst} from '@/trovik/texts/CommonConst';
import {PhotoPreview, type PreviewProps} from './PhotoPreview';
import {type Shop, shopFields} from './shopForm';

interface Props {
  form: Form<Shop>;
  onProceed: () => void;
  /** Covers the form, which stays open beneath it and keeps its scroll position. */
  preview?: PreviewProps;
  /** The photos, which stand under the address. */
  children: ReactNode;
}

export const ShopScreen = ({form, onProceed, preview, children}: Props) => (
  // On Android header and screen share a parent. Without this view, the preview would begin behind the header.
  <View style={styles.fill}>
    <View aria-hidden={!!preview} collapsable={false} style={styles.fill}>
      <Screen ground="card" footer={<AppButton title={CommonConst.Proceed} onPress={onProceed} />}>
        <FormFields form={form} fields={shopFields} />
        {children}
      </Screen>
    </View>
    {preview && (
      <View style={StyleSheet.absoluteFill}>
        <PhotoPreview {...preview} />
      </View>
    )}
  </View>
);

const styles = StyleSheet.create({fill: {flex: 1}});
