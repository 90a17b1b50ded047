/*
 * Compares a key press in the full business profile with one in a form that has a single field.
 * Both scenes run the same `typing`, which finds the field by its label, so the two must share
 * `LABEL`.
 */
import {CardContainer} from '@/trovik/core/widgets/CardContainer';
import {useForm} from '@/trovik/onboarding/common/form/form';
import {TextField} from '@/trovik/onboarding/currentaccount/common/details/fields';
import type {Play, Scenes} from '../scene';

const LABEL = 'Business Firm / Shop Name';

function OneField() {
  const form = useForm({firmName: ''});
  return (
    <CardContainer>
      <TextField form={form} name="firmName" label={LABEL} required maxLength={50} />
    </CardContainer>
  );
}

/**
 * The text grows from one letter to nine, well below the field's limit of 50.
 */
const typing: Play = ({measure, type}) => measure(turn => type(LABEL, 'a'.repeat(turn)), 9);

export const scenes: Scenes = {
  "A key press in a current account's business profile / in a form of one field": {
    aim: 1.5,
    own: stage => stage.open('BusinessDetails').then(() => typing(stage)),
    against: stage => stage.draw(<OneField />).then(() => typing(stage)),
  },
};
