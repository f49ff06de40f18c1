import type { ReactNode } from 'react';
import { FormFields } from './FormFields';

export interface FormProps {
  children: ReactNode;
  onSubmit: () => void;
  /** Whose password it sets, where no field says so: browsers keep the two together. */
  userName?: string;
}

/** Fields that are sent together. */
export const Form = ({ children, onSubmit }: FormProps) => (
  <FormFields onSubmit={onSubmit}>{children}</FormFields>
);
