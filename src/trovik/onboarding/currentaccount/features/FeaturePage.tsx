import {useState} from 'react';
import {StyleSheet} from 'react-native';
import {Card} from '@/shared/ui/Card';
import {Column, Row} from '@/shared/ui/layout';
import {MyButtonPaper} from '@/shared/ui/MyButtonPaper';
import {Screen} from '@/shared/ui/Screen';
import {IconButton} from '@/shared/ui/Touch';
import {Heading, Txt} from '@/shared/ui/Txt';
import {RADIUS} from '@/shared/ui/tokens';
import {Picture} from '@/trovik/assets/pictures';
import type {Gradient} from '@/trovik/core/look/figureColors';
import {openRoute} from '@/trovik/core/navigation/openRoute';
import {GradientFill} from '@/trovik/core/widgets/GradientFill';
import {toFirstScreen} from '../common/steps/exits';
import {Cont} from '../common/tables/Cont';
import {OkPopup} from '../common/widgets/OkPopup';
import {PopUpModal} from '../common/widgets/PopUpModal';
import type {Features} from './featureRequests';
import {useFeaturePage} from './useFeaturePage';

/** What the product offers and which documents it needs. Each opening starts here. */
export function FeaturePage() {
  const {features, code} = useFeaturePage();
  return (
    <Screen
      ground="cards"
      footer={
        <MyButtonPaper title={Cont.OPEN_CURR_ACC} disabled={!features} onPress={() => openRoute('Login')} />
      }
    >
      <Offer {...features} />
      {features && <Documents {...features} />}
      {!!code && (
        <OkPopup msg1={code} msg2={Cont.SomethingWentWrong} btnText={Cont.HOME_BTN} onPress={toFirstScreen} />
      )}
    </Screen>
  );
}

const sky: Gradient = {colors: ['#D6EFFF', '#ECEDFF'], start: {x: 0, y: 0}, end: {x: 1, y: 1}};

const Offer = ({headlines, benefits}: Partial<Features>) => (
  <Column style={styles.offer}>
    <GradientFill gradient={sky} />
    <Column gap={12} style={styles.inOffer}>
      <Column gap={4} align="center">
        <Picture name="Onboarding_hover_CA" size={64} style={styles.bank} />
        {headlines?.map(({featureText}) => (
          <Heading key={featureText} align="center">
            {featureText}
          </Heading>
        ))}
      </Column>
      {benefits && (
        <Card>
          <Heading>{Cont.benefits}</Heading>
          {benefits.map(({featureText}) => (
            <Row key={featureText} gap={12}>
              <Picture name="tick" size={20} />
              <Txt fill>{featureText}</Txt>
            </Row>
          ))}
        </Card>
      )}
    </Column>
  </Column>
);

function Documents({documents, businessDocuments}: Features) {
  const [showsInfo, setShowsInfo] = useState(false);
  // Every information icon shows the text of the first document.
  const [first] = businessDocuments;
  return (
    <Card gap={12}>
      <Heading>{Cont.documentText}</Heading>
      <Row align="flex-start">
        {documents.map(({featureText}) => (
          <Column key={featureText} gap={4} align="center" fill>
            <Picture name={featureText === Cont.panCard ? 'panCard' : 'aadharImg'} size={40} />
            <Txt align="center">{featureText}</Txt>
          </Column>
        ))}
      </Row>
      <Heading>{Cont.businessDocumentText}</Heading>
      {businessDocuments.map(({featureText}) => (
        <Row key={featureText} gap={12}>
          <Picture name="documentImg" size={40} />
          <Txt fill>{featureText}</Txt>
          <IconButton label={`About ${featureText}`} onPress={() => setShowsInfo(true)}>
            <Picture name="information" size={20} />
          </IconButton>
        </Row>
      ))}
      {showsInfo && (
        <PopUpModal msgHeading={first.featureText} onModalBtnClick={() => setShowsInfo(false)}>
          <Txt>{first.infoText}</Txt>
        </PopUpModal>
      )}
    </Card>
  );
}

const styles = StyleSheet.create({
  offer: {borderRadius: RADIUS.card, overflow: 'hidden'},
  inOffer: {padding: 12},
  bank: {marginVertical: 4},
});
