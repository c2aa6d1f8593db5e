import { useState } from 'react';
import { picks } from '@/services/handBack';

/**
 * For a screen that others open to have something picked: hands it back and leads to whoever asked. Null when nobody did.
 * It serves the pick that it was opened for, whatever is asked for above it.
 */
export const useReturnPick = <Result>() => useState(() => picks.serve<Result>())[0];
