import { signal } from '@preact/signals'
import { PageHolder } from '../../../../journey/PageHolder'
import type { CorvaneJourney } from '../../../CorvaneJourney'
import { findLabel, findSection } from '../../sections'
import type { Guide } from './arrange'
import { getIntroductionHowTo } from './operations'

export interface HowToInput {
  productGroup: string
  done(): void
}

export class CorvaneHowToHolder extends PageHolder<CorvaneJourney, HowToInput> {
  readonly guide = signal<(Guide & { title?: string; header?: string }) | undefined>(undefined)

  override async start() {
    const { productGroup } = this.input
    const reply = await this.ask(getIntroductionHowTo, { productGroup })
    if (!reply.ok) {
      await this.fail(reply, 'how_to_screen.btnOtpPopupPrimary')
      return this.input.done()
    }
    const { component, introductionHowToInfo: steps } = reply.data
    const section = findSection(component, 'HOW_TO')
    this.guide.value = {
      title: findSection(component, 'HEADER').sectionName,
      header: section.sectionName,
      steps,
      remark: findLabel(section, 'HOW_TO').labelRemark,
    }
  }
}
