import { useState } from 'react';
import { pickerNavigation } from '@/services/pickerNavigation';

/** Returns null if no screen has asked for a selection. */
export const useReturnSelectionToOpener = <Result>() => useState(() => pickerNavigation.serve<Result>())[0];
