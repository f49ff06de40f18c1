import { Button } from '@/ui/Button';

interface Props {
  title: string;
  onPress: () => void;
}

/** Takes an offered shift. */
export const SwapSelectButton = ({ title, onPress }: Props) => (
  <Button
    color="primary"
    fullWidth={false}
    icon="material-community/swap-horizontal-circle-outline"
    onPress={onPress}
  >
    {title}
  </Button>
);
