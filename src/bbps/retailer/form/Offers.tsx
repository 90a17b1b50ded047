/*
 * Lists offers as cards and opens a sheet with the terms of the tapped one. The tapped offer is
 * the sole state: a card sets it, the sheet's button clears it, and the sheet is drawn while it is
 * set.
 */
import {useState} from 'react';
import {StyleSheet} from 'react-native';
import {texts} from '@/bbps/common/texts';
import {Button} from '@/shared/ui/Button';
import {Card} from '@/shared/ui/Card';
import {Sheet} from '@/shared/ui/Sheet';
import {Heading, Txt} from '@/shared/ui/Txt';
import {Constants} from '../Constants';

export interface OfferItem {
  /**
   * Serves as the React key, so it must be unique within a list.
   */
  id: string;
  ctaText: string;
  description: string;
  /**
   * Without it the sheet still opens, with its heading and no text under it.
   */
  tnc?: string;
}

/** The bank's offers under a biller form; a tap on one shows its terms. */
export function Offers({offersList}: {offersList: OfferItem[]}) {
  // Holds the whole offer rather than its tnc, so that an offer without terms opens too.
  const [opened, open] = useState<OfferItem>();
  return (
    <>
      <Heading size={18} weight="bold">
        {Constants.offers}
      </Heading>
      {offersList.map(offer => (
        <OfferCard key={offer.id} offer={offer} goToOfferScreen={() => open(offer)} />
      ))}
      {opened && <TNCDialog tncData={opened.tnc} closeDialog={() => open(undefined)} />}
    </>
  );
}

const OfferCard = ({offer, goToOfferScreen}: {offer: OfferItem; goToOfferScreen: () => void}) => (
  <Card gap={4} onPress={goToOfferScreen}>
    <Txt size={12}>{offer.ctaText}</Txt>
    <Txt size={12} tone="muted">
      {offer.description}
    </Txt>
  </Card>
);

const TNCDialog = ({tncData, closeDialog}: {tncData?: string; closeDialog: () => void}) => (
  <Sheet height={1 / 3} buttons={<Button title={texts.ok} onPress={closeDialog} />}>
    <Heading weight="bold" align="center" style={styles.title}>
      {Constants.tncText}
    </Heading>
    <Txt>{tncData}</Txt>
  </Sheet>
);

const styles = StyleSheet.create({title: {textDecorationLine: 'underline'}});
