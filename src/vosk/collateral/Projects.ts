import { signal } from '@preact/signals'
import type { Api } from '../../api/api'
import type { DataOf } from '../../api/operation'
import type { Unanswered } from '../../journey/Journey'
import type { Choice } from '../../ui/form/options'
import type { Appraisal } from './appraisal'
import { inquiryMortgageCompanyMasters, inquiryMortgageProjectAppraisalMasters } from './operations'

/** What a developer builds. A name that was typed, or saved, knows its code at most. */
export interface Project extends Choice {
  companyCode?: string
  /** Whether its company is among those that the bank serves first. */
  isTop?: boolean
}

type Group = NonNullable<
  NonNullable<DataOf<typeof inquiryMortgageCompanyMasters.data>>['masterDataList']
>[number]

/** Where a house stands, as far as it's told, and of which kind it is. */
interface Place {
  project?: Project
  plot?: Choice
  plan?: Choice
}

/**
 * The developers' projects with what the bank has appraised in them. Each list is fetched once and kept under what it
 * belongs to, so one that comes late can't get into another project.
 */
export class Projects {
  private readonly groups = signal<readonly Group[] | undefined>(undefined)
  private readonly appraisals = signal<Record<string, readonly Appraisal[]>>({})
  private readonly running = new Map<string, Promise<Unanswered | undefined>>()

  constructor(private readonly api: Api) {}

  /**
   * Fetches what isn't there yet, or hands back why something can't be had. That is asked for again at the next
   * occasion.
   */
  async load({ project, plot }: Place) {
    const missed = await Promise.all([
      this.loadGroups(),
      project?.code ? this.loadAppraisals(project.code) : undefined,
      project?.code && plot ? this.loadAppraisals(project.code, plot.code) : undefined,
    ])
    return missed.find(Boolean)
  }

  /** The developers of a project; all of them while there is none from the list. */
  developers(project: Project | undefined): Choice[] {
    const groups = this.groups.value ?? []
    return groups
      .filter(
        (group) => !project?.code || projectsOf(group).some(({ code }) => code === project.code),
      )
      .flatMap(({ companyGroupCode: code, companyGroupName: label }) =>
        code && label ? { code, label } : [],
      )
  }

  /** The projects of a developer, or of all while there is none. */
  projects(developer: Choice | undefined): Project[] {
    const groups = this.groups.value ?? []
    return groups
      .filter(
        (group) => !developer || (developer.code && group.companyGroupCode === developer.code),
      )
      .flatMap(projectsOf)
  }

  /** The plots of a project; nothing while they aren't known. */
  plots({ project }: Place) {
    return this.appraisals.value[placeKey(project?.code)]?.filter(({ plotNo }) => plotNo)
  }

  /** The kinds of houses that a plot may have; nothing while they aren't known. */
  plans({ project, plot }: Place) {
    const houses = plot && this.appraisals.value[placeKey(project?.code, plot.code)]
    return houses?.filter(({ modelName }) => modelName)
  }

  /** What the bank has made of the house. A plot that may have several kinds of them has no price of its own. */
  house(place: Place) {
    const plan = this.plans(place)?.find(({ modelName }) => modelName === place.plan?.code)
    const plot = this.plots(place)?.find(({ plotNo }) => plotNo === place.plot?.code)
    return plan ?? (plot?.modelName ? undefined : plot)
  }

  private loadGroups() {
    return this.once('', async () => {
      if (this.groups.value) return
      const reply = await this.api.call(inquiryMortgageCompanyMasters, {})
      if (!reply.ok) return reply
      this.groups.value = reply.data?.masterDataList ?? []
    })
  }

  private loadAppraisals(projectCode: string, plotNo = '') {
    const key = placeKey(projectCode, plotNo)
    return this.once(key, async () => {
      if (this.appraisals.value[key]) return
      const args = { projectCode, plotNo }
      const reply = await this.api.call(inquiryMortgageProjectAppraisalMasters, args)
      if (!reply.ok) return reply
      this.appraisals.value = { ...this.appraisals.value, [key]: reply.data?.masterDataList ?? [] }
    })
  }

  /** Who asks while the answer is on its way waits for the same one. */
  private once(key: string, work: () => Promise<Unanswered | undefined>) {
    const begun = this.running.get(key) ?? work().finally(() => this.running.delete(key))
    this.running.set(key, begun)
    return begun
  }
}

const placeKey = (projectCode = '', plotNo = '') => `${projectCode}/${plotNo}`

function projectsOf({ companyList = [] }: Group): Project[] {
  return companyList.flatMap(({ companyCode, projectList = [], uwcGroup = [] }) =>
    projectList.flatMap(({ projectCode: code, projectName: label }) =>
      code && label ? { code, label, companyCode, isTop: uwcGroup.includes('05') } : [],
    ),
  )
}
