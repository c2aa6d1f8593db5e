import { useState } from 'react';
import { pickerNavigation } from '@/services/pickerNavigation';

/**
 * For a screen on which the user selects something for another screen: returns a function that passes the result back
 * and closes this screen, or null if no screen has asked for a selection.
 */
export const useReturnSelection = <Result>() => useState(() => pickerNavigation.serve<Result>())[0];
