import {Fragment} from 'react';
import type {LinkedWords} from '@/shared/ui/Choice';
import {FieldError} from '@/shared/ui/FieldError';
import {Column} from '@/shared/ui/layout';
import type {ConsentRecord} from '@/trovik/core/state/areas/currentAccount';
import {ConsentRow} from '@/trovik/onboarding/common/consents/ConsentRow';
import {Cont} from '../tables/Cont';
import type {Answers} from './answers';

interface Props {
  consentDatas: readonly ConsentRecord[];
  answers: Answers;
  onChange: (answers: Answers) => void;
  /** Returns the text of a consent that has links. */
  textOf?: (record: ConsentRecord) => {label: string; links: LinkedWords[]} | undefined;
  /** Returns the error below a consent. */
  errorOf?: (record: ConsentRecord) => string | undefined;
}

const mapOf: Partial<Record<string, keyof Answers>> = {
  [Cont.Checkbox]: 'checked',
  [Cont.Radio]: 'radioSelect',
};

/** The server's consents of a step: tick boxes and questions. Any other kind is left out. */
export const DynamicTnc = ({consentDatas, answers, onChange, textOf, errorOf}: Props) =>
  consentDatas.length > 0 && (
    <Column gap={4}>
      {consentDatas.map(record => {
        const {consentId, consentText, buttonType, isMandatory} = record;
        const map = mapOf[buttonType];
        return (
          <Fragment key={consentId}>
            {map && (
              <ConsentRow
                label={consentText ?? ''}
                {...textOf?.(record)}
                hasStar={isMandatory === Cont.YES}
                isQuestion={map === 'radioSelect'}
                answer={answers[map][consentId]}
                onAnswer={answer => onChange({...answers, [map]: {...answers[map], [consentId]: answer}})}
              />
            )}
            <FieldError text={errorOf?.(record)} />
          </Fragment>
        );
      })}
    </Column>
  );
