import { ButtonGradient } from '@/components/buttons/ButtonGradient';
import { Paragraph } from '@/components/overlays/dialogBodies/Paragraph';
import { PopUp } from '@/components/overlays/PopUp';

export interface SimCardAlert {
  header: string;
  description: string;
  /** The label of its button. */
  btn1: string;
  /** What the button does once the pop-up is gone. Only a pop-up that leads on has a cross to decline by. */
  onProceed?: () => void;
}

export function SimCardAlertPopup({
  header,
  description,
  btn1,
  onProceed,
  onClose,
}: SimCardAlert & { onClose: () => void }) {
  const press = () => {
    onClose();
    onProceed?.();
  };
  return (
    <PopUp
      title={header}
      onClose={onProceed && onClose}
      buttons={<ButtonGradient onPress={press}>{btn1}</ButtonGradient>}
    >
      <Paragraph>{description}</Paragraph>
    </PopUp>
  );
}
