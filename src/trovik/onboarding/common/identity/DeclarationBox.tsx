import {Choice} from '@/shared/ui/Choice';

interface Props {
  text: string;
  isTicked: boolean;
  isOptional?: boolean;
  onPress: () => void;
}

export const DeclarationBox = ({text, isTicked, isOptional, onPress}: Props) => (
  <Choice label={text} checked={isTicked} required={!isOptional} onPress={onPress} />
);
