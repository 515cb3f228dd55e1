/*
 * Leads from the instructions to the form of the chosen kind, handing on done as the form's leave,
 * so that leaving the form reports straight to whoever opened the instructions.
 */
import { PageHolder } from '../../../../journey/PageHolder'
import type { CorvaneJourney } from '../../../CorvaneJourney'
import type { UploadInput } from '../document'
import type { Kind } from '../kinds'

export interface InstructionInput extends Omit<UploadInput, 'leave'> {
  kind: Kind
  done(changed?: boolean): void
}

export class UploadInstructionHolder extends PageHolder<CorvaneJourney, InstructionInput> {
  begin() {
    const { kind, done: leave, ...input } = this.input
    void this.journey.navigator.push(kind.Form, { ...input, leave })
  }
}
