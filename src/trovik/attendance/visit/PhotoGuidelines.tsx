import {Fragment} from 'react';
import {Column, Divider, Row} from '@/shared/ui/layout';
import {Screen} from '@/shared/ui/Screen';
import {Heading, Txt} from '@/shared/ui/Txt';
import {Picture, type PictureName} from '@/trovik/assets/pictures';
import type {ScreenProps} from '@/trovik/core/navigation/routeTypes';
import {CommonConst} from '@/trovik/texts/CommonConst';
import {MainButton} from '../MainButton';
import {CheckedOutMessage} from './CheckedOutMessage';

const sections: {title: string; rules: string[]; picture?: PictureName}[] = [
  {
    title: CommonConst.GENERIC_GUIDELINES_HEADER,
    rules: [
      CommonConst.GENERIC_GUIDELINE_1,
      CommonConst.GENERIC_GUIDELINE_2,
      CommonConst.GENERIC_GUIDELINE_4,
    ],
  },
  {
    title: CommonConst.GUIDE_TO_COMPLIANCE_POSTER,
    rules: [
      CommonConst.INSIDE_SHOP_PHOTO_RULES_TEXT1,
      CommonConst.INSIDE_SHOP_PHOTO_RULES_TEXT2,
      CommonConst.INSIDE_SHOP_PHOTO_RULES_TEXT3,
    ],
    picture: 'insideShop',
  },
  {
    title: CommonConst.GUIDE_TO_MARKET_ACTIVITY,
    rules: [
      CommonConst.OUTSIDE_SHOP_PHOTO_RULES_TEXT1,
      CommonConst.OUTSIDE_SHOP_PHOTO_RULES_TEXT2,
      CommonConst.OUTSIDE_SHOP_PHOTO_RULES_TEXT3,
    ],
    picture: 'outsideShop',
  },
];

/** Explains what the photos of a visit must show. */
export const PhotoGuidelines = ({navigation}: ScreenProps) => (
  <Screen
    ground="white"
    footer={<MainButton title={CommonConst.GOT_IT_BUTTON_TEXT} onPress={() => navigation.goBack()} />}
  >
    {sections.map(({title, rules, picture}, index) => (
      <Fragment key={title}>
        {index > 0 && <Divider />}
        <Column>
          <Heading>{title}</Heading>
          {rules.map(rule => (
            <Row key={rule} align="flex-start">
              <Txt tone="muted">•</Txt>
              <Txt tone="muted" fill>
                {rule}
              </Txt>
            </Row>
          ))}
          {picture && <Picture name={picture} size={240} />}
        </Column>
      </Fragment>
    ))}
    <CheckedOutMessage navigation={navigation} />
  </Screen>
);
